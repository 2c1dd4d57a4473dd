import { requestAPI } from '../requestAPI';

/** Calls that carry the member's token, when someone is logged in. */
export const asMember = {
  get: <Answer>(urlString: string) =>
    requestAPI<Answer>({ method: 'get', urlString, useBearerToken: true }),
  post: <Answer>(urlString: string, data?: object) =>
    requestAPI<Answer>({ method: 'post', urlString, data, useBearerToken: true }),
};

/** Calls that never carry a token. */
export const asVisitor = {
  get: <Answer>(urlString: string) => requestAPI<Answer>({ method: 'get', urlString }),
  post: <Answer>(urlString: string, data: object) =>
    requestAPI<Answer>({ method: 'post', urlString, data }),
};
