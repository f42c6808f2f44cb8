import type { AxiosRequestConfig } from 'axios';

/** How a request goes out that mustn't be repeated on its way. */
export const sentOnce: AxiosRequestConfig = {};
