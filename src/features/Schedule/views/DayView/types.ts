import type { ReactElement } from "react";
import type { ViewError } from "@/components/LoadAndError";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import type { DaySchedule } from "../../utils/buildDaySchedule";

/** What the one-member page and the team's have in common. */
export interface DayProps {
	schedule: DaySchedule;
	anytimeExpanded: boolean;
	onToggleAnytime: () => void;
	currentDate: Date;
	loading: boolean;
	error: ViewError;
	/** Retries a day that couldn't be loaded. */
	onRetry?: () => Promise<unknown>;
	/** The month calendar, closed or open. */
	calendar: ReactElement;
}

export type AnytimeCounts = Partial<Record<ScheduleMember["id"], number>>;
