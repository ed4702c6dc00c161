import { useEffect, useState } from "react";
import { useActivatedUsers } from "@/components/EditAssignedTeam";
import { navigateBack } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	useDefaultAssignee,
	useSelectedAssignedUsers,
	useShowUnscheduledToggle,
	useWeekendToggle,
	useWholeTeam,
} from "@/providers/ScheduleStore";
import { APPLIED_SCHEDULE_OPTIONS, recordEvent } from "@/utils/analytics";
import { idsOf } from "@/utils/mergeListChanges";
import { useSelectedScheduleView } from "../../hooks/useSelectedScheduleView";
import { membersToShow } from "../../store";

/** Whether the map can also show work without a date. */
export function useUnscheduledToggleStatus(): { showUnscheduledToggle: boolean } {
	const { can } = useAuthorize();
	const isReleased = useFlags().flagEnabled(FLAGS.UnscheduledAppointmentsOnMap);
	return { showUnscheduledToggle: can("viewSchedule") && isReleased };
}

/** How long "Apply" waits for the team's list, which may never come. */
const TEAM_TIMEOUT_MS = 2000;

/** Choices that take effect with "Apply". */
export function useScheduleFilterView() {
	const [signedInMember, userId] = useDefaultAssignee();
	const [assignedUsers, setAssignedUsers] = useSelectedAssignedUsers();
	const [, setWholeTeam] = useWholeTeam();
	const [isWeekendHidden, setIsWeekendHidden] = useWeekendToggle();
	const [storedShowUnscheduled, setStoredShowUnscheduled] = useShowUnscheduledToggle();
	const [storedView, , setStoredView] = useSelectedScheduleView();

	const [selectedScheduleView, onSelectScheduleView] = useState(storedView);
	const [selectedTeam, setSelectedTeam] = useState(() => assignedUsers.map(({ id }) => id));
	const [showWeekend, setShowWeekend] = useState(!isWeekendHidden);
	const [showUnscheduled, setShowUnscheduled] = useState(storedShowUnscheduled);

	const { users, error, refetch } = useActivatedUsers();
	const [isWaitingForTeam, setIsWaitingForTeam] = useState(true);
	useEffect(() => {
		const timer = setTimeout(() => setIsWaitingForTeam(false), TEAM_TIMEOUT_MS);
		return () => clearTimeout(timer);
	}, []);

	const onApplyFilter = () => {
		const members = membersToShow({
			selectedIds: selectedTeam,
			team: users,
			visibleMembers: assignedUsers,
			signedInMember,
		});
		if (userId) setAssignedUsers(members);
		if (users) {
			const isWholeTeam = members.length === users.length;
			setWholeTeam(isWholeTeam ? idsOf(users) : undefined);
		}
		setIsWeekendHidden(!showWeekend);
		setStoredShowUnscheduled(showUnscheduled);
		setStoredView(selectedScheduleView);
		recordEvent({
			name: APPLIED_SCHEDULE_OPTIONS,
			customAttributes: {
				view: selectedScheduleView,
				weekends: showWeekend,
				unscheduled: showUnscheduled,
			},
			sendToAmplitude: true,
		});
		navigateBack();
	};
	return {
		users,
		loading: !users && !error && isWaitingForTeam,
		// The cached team can still be chosen from.
		error: users ? undefined : error,
		onRetry: refetch,
		selectedScheduleView,
		onSelectScheduleView,
		selectedTeam,
		setSelectedTeam,
		showWeekend,
		setShowWeekend,
		showUnscheduled,
		setShowUnscheduled,
		onApplyFilter,
	};
}
