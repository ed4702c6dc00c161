import type { ScheduleMember } from "@/providers/ScheduleStore";

export interface SchedulingBottomSheetParams {
	/** The start of the pressed slot, as an instant. */
	date: Date;
	/** The new work takes the whole day. */
	anytime: boolean;
	/** Who is to do it; nobody is preset when empty. */
	users: readonly ScheduleMember[];
	/** The heading names the first of them. */
	showName?: boolean;
}

export interface SchedulingBottomSheetHandle {
	open(params: SchedulingBottomSheetParams): void;
	close(): void;
}
