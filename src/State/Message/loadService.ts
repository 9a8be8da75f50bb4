import { loadPatiently } from '@/Utils/loadPatiently';

/** The chat's live link, for what is there from the start: guests never load it. */
export const loadMessageService = () => loadPatiently(async () => (await import('./service')).messageService);
