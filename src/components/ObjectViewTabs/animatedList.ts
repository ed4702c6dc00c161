// Phones don't need this.
export {};
