/** Per day, in the account's currency. */
export const ATM_WITHDRAWAL_MAX_LIMIT = 1000;
/** The default for a new card of anybody but the owner. */
export const ATM_WITHDRAWAL_AMOUNT_DEFAULT_FOR_TEAM_MEMBER = 300;
