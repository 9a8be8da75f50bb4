import { NetworkStatus } from '@apollo/client';

type QueryAnswer = { networkStatus?: number; data?: unknown; error?: unknown };

/**
 * Whether a GraphQL answer is complete. A plain query of the client tells no network status: there the data
 * without an error says the same.
 */
export const isSuccess = (answer?: QueryAnswer | null): boolean => {
  if (answer?.networkStatus !== undefined) return answer.networkStatus === NetworkStatus.ready;
  return !!answer?.data && !answer.error;
};

type HttpAnswer = Pick<Response, 'ok' | 'status'>;

export const isSuccessWithMultipleRespone = (answers: readonly HttpAnswer[]) =>
  answers.every(({ ok, status }) => ok && status === 200);

export const isStatusNeedUpgradeAccount = ({ status }: Pick<HttpAnswer, 'status'>) => status === 400;

export const callApi = <Answer>(call: Promise<Answer>) => call;
