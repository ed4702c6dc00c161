import { type MessageDescriptor, useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import {
	JOB_VIEW_ROUTE,
	navigateOnCurrentTab,
	REQUEST_VIEW_ROUTE,
	TASK_VIEW_ROUTE,
} from "@/navigation/routes";
import { Button, buildThemedStyles, Card, Content, Text } from "@/tessaline";
import type { Session } from "../../sessionDetails";
import { messages } from "./messages";

interface ResourceType {
	label: MessageDescriptor;
	open: (id: string) => void;
}
interface ResourceLink extends ResourceType {
	key: string;
	id: string;
}

/** By the service's names. */
const resourceTypes: Record<string, ResourceType | undefined> = {
	ToDo: {
		label: messages.viewTask,
		open: (id: string) => navigateOnCurrentTab({ name: TASK_VIEW_ROUTE, params: { id } }),
	},
	WorkRequest: {
		label: messages.viewRequest,
		open: (requestId: string) =>
			navigateOnCurrentTab({ name: REQUEST_VIEW_ROUTE, params: { requestId } }),
	},
	WorkOrder: {
		label: messages.viewBooking,
		open: (jobId: string) => navigateOnCurrentTab({ name: JOB_VIEW_ROUTE, params: { jobId } }),
	},
};

/** Links to the records that the receptionist has created, without duplicates. */
function ResourceLinks({ resources }: { resources: Session["resources"] }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const links = new Map<string, ResourceLink>();
	for (const { type, resourceObject } of resources ?? []) {
		const resourceType = resourceTypes[type];
		const id = resourceObject?.id;
		if (!resourceType || !id) continue;
		const key = `${type}-${id}`;
		links.set(key, { ...resourceType, key, id });
	}
	if (!links.size) return null;
	return (
		<View style={styles.links}>
			{[...links.values()].map(({ key, label, open, id }) => (
				<View key={key} style={styles.link}>
					<Button type="secondary" label={formatMessage(label)} onPress={() => open(id)} />
				</View>
			))}
		</View>
	);
}

/** Lets the end scroll clear of the "+" button. */
const contentStyle = { paddingBottom: QUICK_CREATE_SAFE_AREA };

export function SummaryTab({ summary, resources }: Pick<Session, "summary" | "resources">) {
	const { formatMessage } = useIntl();
	return (
		<ScrollView contentContainerStyle={contentStyle}>
			<Card>
				<Content>
					<ResourceLinks resources={resources} />
					<View>
						<Text emphasis="strong">{formatMessage(messages.tabSummary)}</Text>
						<Text selectable>{summary || formatMessage(messages.noSummaryAvailable)}</Text>
					</View>
				</Content>
			</Card>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	links: { flexDirection: "row", gap: tokens["space-small"] },
	link: { flex: 1 },
}));
