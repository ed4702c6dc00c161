import { memo, type Ref } from "react";
import { useIntl } from "react-intl";
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View } from "react-native";
import { Gradient } from "@/components/Gradient";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Chip } from "@/tessaline";
import { formatStatusFilter } from "../hooks/formatStatusFilter";
import type { WorkListAction, WorkListState } from "../hooks/workListReducer";
import { getVisibleLists } from "../visibleWorkLists";
import { ClientStatusTypeEnum, WORK_LIST_QUERY_TYPES, type WorkList } from "../workLists";
import { useScrollToFilter } from "./useScrollToFilter";

interface ChipsProps {
	listState: WorkListState;
	onPress: (action: WorkListAction) => void;
}

/** The lists to choose from; once one is selected, that one and its filters. */
export const FilterableWorkListChips = memo(function FilterableWorkListChips(props: ChipsProps) {
	const styles = useStyles();
	return (
		<View style={styles.bar}>
			{props.listState.type === "DEFAULT" ? (
				<WorkObjectChipList {...props} />
			) : (
				<FilterChipList key={props.listState.type} {...props} />
			)}
		</View>
	);
});

function WorkObjectChipList({ onPress }: ChipsProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	return (
		<ChipRow>
			{getVisibleLists(can).map((list) => {
				const { labelMessage, accent, icon } = WORK_LIST_QUERY_TYPES[list];
				return (
					<Chip
						key={list}
						label={formatMessage(labelMessage)}
						accent={accent}
						icon={icon}
						accessibilityRole="button"
						onPress={() => onPress({ type: "setWorkListType", listType: list })}
					/>
				);
			})}
		</ChipRow>
	);
}

function FilterChipList({ listState, onPress }: ChipsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { type, statusFilter } = listState;
	const { rowProps, onChipLayout } = useScrollToFilter(statusFilter);
	const { accent, icon, label, labelMessage, statusFilters }: WorkList =
		WORK_LIST_QUERY_TYPES[type];
	const visibleFilters = statusFilters.filter(
		(filter) => filter.type !== ClientStatusTypeEnum.LEAD || can("viewLeads"),
	);
	const selectFilter = (newFilter: string | undefined) =>
		onPress({ type: "setWorkListStatusFilter", statusFilter: newFilter });
	return (
		<>
			<View style={styles.selectedList}>
				<Chip
					label=""
					accessibilityLabel={labelMessage ? formatMessage(labelMessage) : label}
					accent={accent}
					icon={icon}
					isActive
					isDismissible
					onPress={() => onPress({ type: "setWorkListType", listType: "DEFAULT" })}
				/>
			</View>
			<ChipRow {...rowProps} testID={`${type}FilterList`}>
				{visibleFilters.map((filter) => {
					const isActive = filter.type === statusFilter;
					return (
						<View
							key={filter.type}
							onLayout={({ nativeEvent }) => onChipLayout(filter.type, nativeEvent.layout)}
						>
							<Chip
								label={formatStatusFilter(filter, formatMessage)}
								isActive={isActive}
								onPress={() => selectFilter(isActive ? undefined : filter.type)}
							/>
						</View>
					);
				})}
			</ChipRow>
		</>
	);
}

function ChipRow({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<ScrollView
				{...props}
				horizontal
				showsHorizontalScrollIndicator={false}
				keyboardShouldPersistTaps="handled"
				contentContainerStyle={styles.chips}
			>
				{children}
			</ScrollView>
			<Gradient width="narrow" />
			<Gradient position="end" />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: { flexDirection: "row", paddingTop: tokens["space-smaller"] },
	selectedList: { paddingLeft: tokens["space-base"] - tokens["space-smaller"] },
	row: { flex: 1 },
	chips: {
		paddingLeft: tokens["space-base"] - tokens["space-smaller"],
		paddingRight: tokens["space-base"],
	},
}));
