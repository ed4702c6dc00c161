/** A day, in the account's currency. */
export const ATM_WITHDRAWAL_MAX_LIMIT = 1000;
