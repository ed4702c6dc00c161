import { Fragment } from "react";
import { View } from "react-native";
import { DetailsErrorState } from "@/features/BusinessHealth";
import {
	buildThemedStyles,
	Divider,
	Glimmer,
	Icon,
	PressableRow,
	Text,
	useSettledPlaces,
	useTessalineTheme,
} from "@/tessaline";
import { useHomeContext } from "../../context";
import { CompletedTodoCard } from "./CompletedTodoCard";
import type { TodoRow } from "./useGetTodoDataList";
import { useTrackingEvents } from "./useTrackingEvents";

interface Props {
	/** Undefined until loaded. */
	data: readonly TodoRow[] | undefined;
	loading: boolean;
	error?: unknown;
}

export function Todo({ data, loading, error }: Props) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { refreshType } = useHomeContext();
	const { trackClickedTodo } = useTrackingEvents();
	const settled = useSettledPlaces(data?.map(({ id }) => id) ?? []);
	const bar = (
		<View style={styles.glimmer}>
			<Glimmer height={5 * tokens["space-base"] - 2 * tokens["space-small"]} />
		</View>
	);
	if (!data)
		return (
			<View style={styles.message}>{loading ? bar : <DetailsErrorState error={error} />}</View>
		);
	if (!data.length)
		return (
			<View testID="todo-list" style={styles.message}>
				<CompletedTodoCard />
			</View>
		);
	// A pull shows placeholders, to confirm it; an automatic refresh changes nothing until it is done.
	const isPulled = loading && refreshType === "manual";
	return (
		<View testID="todo-list" {...settled}>
			{data.map(({ id, icon, title, description, action }, index) =>
				isPulled ? (
					<Fragment key={id}>{bar}</Fragment>
				) : (
					<Fragment key={id}>
						{index ? (
							<View style={styles.line}>
								<Divider />
							</View>
						) : null}
						<PressableRow
							style={styles.row}
							onPress={() => {
								trackClickedTodo({ todo: id });
								action?.();
							}}
						>
							<Icon name={icon} color="greyBlue" />
							<View style={styles.texts}>
								<Text emphasis="strong">{title}</Text>
								{description ? <Text variation="subdued">{description}</Text> : null}
							</View>
							<Icon name="arrowRight" color="interactive" />
						</PressableRow>
					</Fragment>
				),
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	message: { padding: tokens["space-base"] },
	glimmer: {
		minHeight: 5 * tokens["space-base"],
		justifyContent: "center",
		paddingHorizontal: tokens["space-base"],
	},
	line: { marginHorizontal: tokens["space-base"] },
	row: {
		minHeight: 5 * tokens["space-base"],
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-base"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
	},
	texts: { flex: 1, gap: tokens["space-smallest"] },
}));
