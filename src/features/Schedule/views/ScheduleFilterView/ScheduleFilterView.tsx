import { useIntl } from "react-intl";
import { View } from "react-native";
import { SegmentedPicker } from "@/components/SegmentedPicker";
import { TeamSelector, type TeamUser } from "@/components/TeamSelector";
import { useAuthorize } from "@/providers/Authorization";
import { SelectedScheduleView } from "@/providers/ScheduleStore";
import { buildThemedStyles, Card, FormBody, KeyboardScrollView, Switch } from "@/tessaline";
import { viewMessages } from "../../messages";
import { messages } from "./messages";
import { useUnscheduledToggleStatus } from "./useScheduleFilterView";

const views = [
	SelectedScheduleView.Day,
	SelectedScheduleView.List,
	SelectedScheduleView.ThreeDay,
	SelectedScheduleView.Week,
	SelectedScheduleView.Map,
] as const;

interface Props {
	selectedScheduleView: SelectedScheduleView;
	onSelectScheduleView: (view: SelectedScheduleView) => void;
	/** Undefined until the team is loaded. */
	users: readonly TeamUser[] | undefined;
	loading: boolean;
	selectedTeam: readonly string[];
	setSelectedTeam: (ids: string[]) => void;
	showWeekend: boolean;
	setShowWeekend: (isShown: boolean) => void;
	showUnscheduled: boolean;
	setShowUnscheduled: (isShown: boolean) => void;
	onApplyFilter: () => void;
}

export function ScheduleFilterView({
	selectedScheduleView,
	onSelectScheduleView,
	users,
	loading,
	selectedTeam,
	setSelectedTeam,
	showWeekend,
	setShowWeekend,
	showUnscheduled,
	setShowUnscheduled,
	onApplyFilter,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { can } = useAuthorize();
	const { showUnscheduledToggle } = useUnscheduledToggleStatus();
	return (
		<FormBody
			submit={async () => onApplyFilter()}
			isFormSubmitting={loading}
			saveButtonLabel={formatMessage(messages.formApply)}
		>
			<KeyboardScrollView contentContainerStyle={styles.content}>
				<Card header={{ title: formatMessage(messages.viewCard) }}>
					<View style={styles.inset} testID="ScheduleViewPicker">
						<SegmentedPicker<SelectedScheduleView>
							value={selectedScheduleView}
							onSelect={onSelectScheduleView}
							options={views.map((value) => ({ value, label: formatMessage(viewMessages[value]) }))}
						/>
					</View>
				</Card>
				{showUnscheduledToggle ? (
					<Card>
						<View style={styles.inset}>
							<Switch
								label={formatMessage(messages.unscheduledToggle)}
								value={showUnscheduled}
								onValueChange={setShowUnscheduled}
							/>
						</View>
					</Card>
				) : null}
				<Card>
					<View style={styles.inset}>
						<Switch
							label={formatMessage(messages.showHideWeekend)}
							value={showWeekend}
							onValueChange={setShowWeekend}
						/>
					</View>
				</Card>
				{users && can("manageSchedule") ? (
					<View testID="ScheduleTeamFilter">
						<Card header={{ title: formatMessage(messages.teamMembersHeader) }}>
							<TeamSelector
								users={users}
								selectedUsers={selectedTeam}
								setSelectedUsers={setSelectedTeam}
								enableSearch
								enableToggleAll
								isPartOfPage
							/>
						</Card>
					</View>
				) : null}
			</KeyboardScrollView>
		</FormBody>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-small"], paddingVertical: tokens["space-small"] },
	inset: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-small"] },
}));
