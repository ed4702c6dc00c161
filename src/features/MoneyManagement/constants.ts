/** The space that the money screens leave below their scrolled content, for the app's floating button. */
export const FLOATING_BUTTON_SPACE_PX = 92;
/** Per day, in the account's currency. */
export const ATM_WITHDRAWAL_MAX_LIMIT = 1000;
/** The default for a new card of anybody but the owner. */
export const ATM_WITHDRAWAL_AMOUNT_DEFAULT_FOR_TEAM_MEMBER = 300;
