import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading } from "@/tessaline";
import { useKeepHeight } from "../../context";
import { messages } from "./messages";
import { Todo } from "./Todo";
import { useGetTodoDataList } from "./useGetTodoDataList";

/** What the business has to do. */
export function TodoLoader() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { todoData, loading, error } = useGetTodoDataList();
	useKeepHeight(!todoData && loading);
	return (
		<View style={styles.band}>
			<View style={styles.heading}>
				<Heading>{formatMessage(messages.todoHeading)}</Heading>
			</View>
			<Todo data={todoData} loading={loading} error={error} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: { backgroundColor: tokens["color-surface"] },
	heading: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-base"] },
}));
