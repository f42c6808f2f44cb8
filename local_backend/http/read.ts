import { ValidationError, type InferType, type Schema } from 'yup';
import { Refusal } from './Refusal';

/** Reads a body or query by its schema; else refuses it with 422 and the names of the wrong fields. */
export const read = <Form extends Schema>(schema: Form, sent: unknown): InferType<Form> => {
  try {
    return schema.validateSync(sent ?? {}, { abortEarly: false, stripUnknown: true });
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error;
    const errors: Record<string, string[]> = {};
    for (const { path, message } of error.inner.length > 0 ? error.inner : [error]) {
      (errors[path ?? ''] ??= []).push(message);
    }
    throw new Refusal(422, error.errors[0] ?? error.message, { errors });
  }
};
