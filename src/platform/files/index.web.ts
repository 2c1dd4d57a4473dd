import axios, { type AxiosRequestConfig } from 'axios';
import { unstored } from '../httpCache';
import type { DownloadFile, OpenFile } from './types';

/** The documents folder of this page: where each file lies, by its name. */
const documents = new Map<string, string>();

const load = (address: string, request?: AxiosRequestConfig) =>
  axios.get<Blob>(address, { ...request, responseType: 'blob', validateStatus: () => true });

/**
 * What a tab may show of what was loaded, by its ending: a server could call anything a page, and
 * that would run its scripts with the rights of the app's own.
 */
const shown: Partial<Record<string, string>> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
};

async function save(content: Blob, name: string): Promise<string> {
  const ending = name.split('.').at(-1)?.toLowerCase() ?? '';
  const type = shown[ending] ?? 'application/octet-stream';
  const place = URL.createObjectURL(new Blob([content], { type }));
  const earlier = documents.get(name);
  if (earlier) URL.revokeObjectURL(earlier);
  documents.set(name, place);
  return `${place}#${encodeURIComponent(name)}`;
}

export const downloadFile: DownloadFile = async (address, headers, signal, onSign) => {
  const request = { ...unstored, headers, signal, onDownloadProgress: onSign };
  const { status, data } = await load(address, request);
  if (status !== 200) return { isFile: false, status, body: await data.text() };
  const beginning = await data.slice(0, 100).text();
  return { isFile: true, beginning, save: (name) => save(data, name) };
};

/** Any other kind could run a script with the rights of the app's own page. */
const harmless = /^(application\/pdf|image\/(png|jpeg|gif|webp))$/;

export const openFile: OpenFile = async (uri) => {
  try {
    const { data } = await load(uri);
    // Browsers open no tab on a data: address.
    const address = uri.startsWith('data:') ? URL.createObjectURL(data) : uri;
    if (harmless.test(data.type) && window.open(address, '_blank')) return true;
    const link = document.createElement('a');
    link.href = address;
    link.download = decodeURIComponent(new URL(address).hash.slice(1));
    link.click();
    return true;
  } catch {
    return false;
  }
};
