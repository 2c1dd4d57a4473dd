import { appendFile } from '../../../platform/formFile';
import type { LocalFile } from '../../../platform/formFile/types';
import { ApiError, type RequestOptions } from '../http';
import { requestAPI } from '../requestAPI';

/** Calls that carry the member's token, when someone is logged in. */
export const asMember = {
  get: <Answer>(urlString: string) =>
    requestAPI<Answer>({ method: 'get', urlString, useBearerToken: true }),

  /**
   * For what a page is made of: an answer that is no record, such as some proxy's page, or that
   * lacks a field the page can't do without is a failure, whatever its status.
   */
  async getRecord<Answer extends object>(urlString: string, ...needed: (keyof Answer)[]) {
    const response = await asMember.get<Answer>(urlString);
    const { data } = response;
    if (Object(data) !== data || needed.some((field) => data[field] == null)) {
      throw new ApiError('The answer is of no use');
    }
    return response;
  },

  /** The same for what a list shows. */
  async getList<Entry>(urlString: string) {
    const response = await asMember.get<Entry[]>(urlString);
    if (!Array.isArray(response.data)) throw new ApiError('The answer is no list');
    return response;
  },

  post: <Answer>(urlString: string, data?: object) =>
    requestAPI<Answer>({ method: 'post', urlString, data, useBearerToken: true }),
  delete: <Answer>(urlString: string) =>
    requestAPI<Answer>({ method: 'delete', urlString, useBearerToken: true }),

  /** Sends files, and texts that go with them. */
  async postForm<Answer>(
    urlString: string,
    parts: Record<string, LocalFile | string>,
    options?: Pick<RequestOptions, 'onUploadProgress' | 'signal'>,
  ) {
    const form = new FormData();
    for (const [field, part] of Object.entries(parts)) {
      if (typeof part === 'string') form.append(field, part);
      else await appendFile(form, field, part);
    }
    return requestAPI<Answer>({
      method: 'post',
      urlString,
      data: form,
      contentType: 'multipart/form-data',
      useBearerToken: true,
      ...options,
    });
  },
};

/** Calls that never carry a token. */
export const asVisitor = {
  get: <Answer>(urlString: string) => requestAPI<Answer>({ method: 'get', urlString }),
  post: <Answer>(urlString: string, data?: object) =>
    requestAPI<Answer>({ method: 'post', urlString, data }),
};
