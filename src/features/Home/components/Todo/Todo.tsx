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
	useBlockTouchesAfterMove,
	useTessalineTheme,
} from "@/tessaline";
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
	const { trackClickedTodo } = useTrackingEvents();
	const touchBlockingProps = useBlockTouchesAfterMove(data?.map(({ id }) => id) ?? []);
	if (!data)
		return (
			<View style={styles.message}>
				{loading ? (
					<View style={styles.glimmer}>
						<Glimmer height={5 * tokens["space-base"] - 2 * tokens["space-small"]} />
					</View>
				) : (
					<DetailsErrorState error={error} />
				)}
			</View>
		);
	if (!data.length)
		return (
			<View testID="todo-list" style={styles.message}>
				<CompletedTodoCard />
			</View>
		);
	return (
		<View testID="todo-list" {...touchBlockingProps}>
			{data.map(({ id, icon, title, description, action }, index) => (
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
			))}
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
