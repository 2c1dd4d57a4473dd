import { appendFile } from '../../../platform/formFile';
import type { LocalFile } from '../../../platform/formFile/types';
import { ApiError, type ApiResponse, type RequestOptions } from '../http';
import { requestAPI } from '../requestAPI';
import type { Shape } from '../shapes';

/**
 * Says what makes the answer to a call usable: any other is a failure, whatever its status. What a
 * call without it answers is not for reading.
 */
export async function expecting<Answer>(
  shape: Shape<Answer>,
  call: Promise<ApiResponse>,
): Promise<ApiResponse<Answer>> {
  const response = await call;
  try {
    return { ...response, data: shape(response.data) };
  } catch (error) {
    throw new ApiError(`The answer is of no use. ${error}`);
  }
}

/** Calls that carry the member's token, when someone is logged in. */
export const asMember = {
  get: (urlString: string) => requestAPI({ method: 'get', urlString, useBearerToken: true }),
  post: (urlString: string, data?: object) =>
    requestAPI({ method: 'post', urlString, data, useBearerToken: true }),
  delete: (urlString: string) => requestAPI({ method: 'delete', urlString, useBearerToken: true }),

  /** Sends files, and texts that go with them. */
  async postForm(
    urlString: string,
    parts: Record<string, LocalFile | string>,
    options?: Pick<RequestOptions, 'onUploadProgress' | 'signal'>,
  ) {
    const form = new FormData();
    for (const [field, part] of Object.entries(parts)) {
      if (typeof part === 'string') form.append(field, part);
      else await appendFile(form, field, part);
    }
    return requestAPI({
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
  get: (urlString: string) => requestAPI({ method: 'get', urlString }),
  post: (urlString: string, data?: object) => requestAPI({ method: 'post', urlString, data }),
};
