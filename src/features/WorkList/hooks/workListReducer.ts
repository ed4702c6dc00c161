import type { WorkListType } from "../workLists";

export interface WorkListState {
	type: WorkListType;
	statusFilter?: string;
}

export type WorkListAction =
	| { type: "setWorkListType"; listType: WorkListType }
	| { type: "setWorkListStatusFilter"; statusFilter?: string }
	| { type: "setWorkListTypeAndStatusFilter"; listType: WorkListType; statusFilter?: string };

export const initialWorkList: WorkListState = { type: "DEFAULT" };

/** Which list the search screen shows. Another list begins without a status. */
export function workListReducer(state: WorkListState, action: WorkListAction): WorkListState {
	switch (action.type) {
		case "setWorkListType":
			return { type: action.listType };
		case "setWorkListStatusFilter":
			return { ...state, statusFilter: action.statusFilter };
		case "setWorkListTypeAndStatusFilter":
			return { type: action.listType, statusFilter: action.statusFilter };
		default:
			return state;
	}
}
