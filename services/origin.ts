import type { IncomingMessage } from 'node:http';

/** This machine, as it calls itself, and as the Android emulator calls it. */
const HERE = /^https?:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?$/;

/** Whether a page of another site sends this, from the browser of whoever runs the services. */
export const isForeign = ({ headers: { origin } }: IncomingMessage) => !!origin && !HERE.test(origin);
