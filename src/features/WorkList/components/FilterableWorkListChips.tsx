import { memo, type Ref, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import {
	type LayoutRectangle,
	ScrollView,
	type ScrollViewInstance,
	type ScrollViewProps,
	View,
} from "react-native";
import { Gradient } from "@/components/Gradient";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Chip } from "@/tessaline";
import { statusText } from "../hooks/useEmptyWorkList";
import type { WorkListAction, WorkListState } from "../hooks/workListReducer";
import {
	ClientStatusTypeEnum,
	offeredLists,
	WORK_LIST_QUERY_TYPES,
	type WorkList,
} from "../workLists";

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
			{offeredLists(can).map((list) => {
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
	const row = useRef<ScrollViewInstance>(null);
	const { type, statusFilter } = listState;
	const { accent, icon, label, labelMessage, statusFilters }: WorkList =
		WORK_LIST_QUERY_TYPES[type];
	const select = (status?: string) =>
		onPress({ type: "setWorkListStatusFilter", statusFilter: status });
	const chips = useRef(new Map<string, LayoutRectangle>()).current;
	/** The visible part of the row. */
	const visible = useRef({ x: 0, width: 0 }).current;
	const place = (status: string, chip: LayoutRectangle) => {
		// The list opens with this status, so its chip is scrolled into view.
		if (status === statusFilter && !chips.has(status))
			row.current?.scrollTo({ x: chip.x - 2 * PEEK, animated: false });
		chips.set(status, chip);
	};
	useEffect(() => {
		const chip = statusFilter && chips.get(statusFilter);
		if (!chip) return;
		// Scrolls only as far as needed to show the whole chip.
		const start = chip.x - 2 * PEEK;
		const end = chip.x + chip.width + 2 * PEEK - visible.width;
		row.current?.scrollTo({ x: Math.min(start, Math.max(visible.x, end)), animated: true });
	}, [statusFilter, chips, visible]);
	return (
		<>
			<View style={styles.chosen}>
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
			<ChipRow
				ref={row}
				testID={`${type}FilterList`}
				onLayout={({ nativeEvent }) => {
					visible.width = nativeEvent.layout.width;
				}}
				scrollEventThrottle={16}
				onScroll={({ nativeEvent }) => {
					visible.x = nativeEvent.contentOffset.x;
				}}
			>
				{statusFilters
					.filter((filter) => filter.type !== ClientStatusTypeEnum.LEAD || can("viewLeads"))
					.map((filter) => {
						const isActive = filter.type === statusFilter;
						return (
							<View
								key={filter.type}
								onLayout={({ nativeEvent }) => place(filter.type, nativeEvent.layout)}
							>
								<Chip
									label={statusText(filter, formatMessage)}
									isActive={isActive}
									onPress={() => select(isActive ? undefined : filter.type)}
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

/** How much of a chip's neighbour stays visible. */
const PEEK = 24;

const useStyles = buildThemedStyles((tokens) => ({
	bar: { flexDirection: "row", paddingTop: tokens["space-smaller"] },
	chosen: { paddingLeft: tokens["space-base"] - tokens["space-smaller"] },
	row: { flex: 1 },
	chips: {
		paddingLeft: tokens["space-base"] - tokens["space-smaller"],
		paddingRight: tokens["space-base"],
	},
}));
