// Phones have it.
export {};
