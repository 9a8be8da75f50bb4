import type { ParamsOf } from '@/Navigation/service';

/** The parameters of the route `MESSAGE_REACTION`. A choice without its callback is not offered. */
export type MessageReactionParams = ParamsOf<'MESSAGE_REACTION'>;
