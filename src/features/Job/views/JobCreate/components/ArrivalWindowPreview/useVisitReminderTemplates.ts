import { useQuery } from "@apollo/client/react";
import { VISIT_REMINDER_TEMPLATES } from "./documents";

/** The texts and times of the clients' reminders. They are refetched each time. */
export function useVisitReminderTemplates() {
	const { data, error, loading, refetch } = useQuery(VISIT_REMINDER_TEMPLATES, {
		fetchPolicy: "network-only",
	});
	const templates = data?.clientNotification?.templates.nodes ?? [];
	const emailTemplate = templates.find(
		(template) => template.__typename === "MessageTemplateEmail",
	);
	const smsTemplate = templates.find((template) => template.__typename === "MessageTemplateSMS");
	const variables = emailTemplate?.variables.nodes.flatMap((group) => group.variables.nodes) ?? [];
	return {
		error,
		loading,
		refetch,
		emailTemplate,
		smsTemplate,
		variables,
		schedules: data?.clientNotification?.schedules.nodes ?? [],
	};
}
