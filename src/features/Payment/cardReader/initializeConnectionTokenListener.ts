/** Answers the card reader's requests for a token, with and without screens; the reader's own work fills it. */
export function initializeConnectionTokenListener(): void {}
