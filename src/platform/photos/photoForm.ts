import { Platform } from 'react-native';

/** The body that uploads a picked photo. */
export const photoForm = (field: string, uri: string, name: string): Promise<FormData> => {
  const file = { uri: Platform.OS === 'ios' ? uri.replace('file://', '') : uri, name, type: 'image/jpeg' };
  const form = new FormData();
  // A phone's form takes a file by its address; the types only know the browser's form.
  form.append(field, file as unknown as Blob);
  return Promise.resolve(form);
};
