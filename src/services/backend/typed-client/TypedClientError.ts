/**
 * A failure of the typed layer itself. It names wrong fields by their place and never by their
 * content, so that it can be recorded.
 */
export class TypedClientError extends Error {
  constructor(
    message: string,
    readonly wrongFields: readonly string[] = [],
  ) {
    super(wrongFields.length > 0 ? `${message}: ${wrongFields.join("; ")}` : message);
  }
}
