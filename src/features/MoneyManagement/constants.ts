/** A day, in the account's currency. */
export const ATM_WITHDRAWAL_MAX_LIMIT = 1000;
/** What a new card of somebody other than the owner is offered. */
export const ATM_WITHDRAWAL_AMOUNT_DEFAULT_FOR_TEAM_MEMBER = 300;
