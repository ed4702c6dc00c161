export const REQUEST_STATUS = { PENDING: "pending", REJECTED: "rejected", IDLE: "idle" } as const;
export type REQUEST_STATUS = (typeof REQUEST_STATUS)[keyof typeof REQUEST_STATUS];

export function getStatusForWorkList(loading: boolean, error: unknown): REQUEST_STATUS {
	if (loading) return REQUEST_STATUS.PENDING;
	return error ? REQUEST_STATUS.REJECTED : REQUEST_STATUS.IDLE;
}
