/** The result of redeeming a friend's code. */
export enum RedemptionStatus {
	Success,
	GenericRedemptionError,
	CannotRedeemOwnCode,
	/** The code belongs to a colleague. */
	CannotReferOwnAccount,
}
