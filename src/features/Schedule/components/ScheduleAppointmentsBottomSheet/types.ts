import type { ScheduleMember } from "@/providers/ScheduleStore";

export interface SchedulingBottomSheetParams {
	/** The start of the pressed slot, as an instant. */
	date: Date;
	/** Whether the new work takes the whole day. */
	anytime: boolean;
	/** The members to assign; nobody is preset if empty. */
	users: readonly ScheduleMember[];
	/** Whether the heading names the first of them. */
	showName?: boolean;
}

export interface SchedulingBottomSheetHandle {
	open(params: SchedulingBottomSheetParams): void;
	close(): void;
}
