import { useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AddUserButton } from "@/components/AddUserButton";
import { Form } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { BriskoAIButton, useModalHeader } from "@/components/NavigationHeader";
import { TeamSelector, type TeamUser } from "@/components/TeamSelector";
import { fetchNewest } from "@/graphql/submit";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useUserContext } from "@/providers/User";
import { type FormHandle, type FormProps, useFormController } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { saveSharedTeam, type TeamRecord } from "./saveSharedTeam";
import { useActivatedUsers } from "./useActivatedUsers";

interface TeamValues {
	/** The users' ids. */
	assignedUsers: string[];
	/** For a recurring record: the following ones get this team too. */
	editFuture?: boolean;
}

interface EditAssignedTeamProps {
	initialAssignedUserIds: readonly string[];
	/** The caller's data is still loading. */
	loading?: boolean;
	/** Undefined for a new record. */
	savedRecord?: TeamRecord;
	/** Called with the members in the list's order. Rejects with a `FormSubmitError`. */
	onSubmit: (users: TeamUser[], editFuture: boolean) => Promise<unknown>;
	onSubmitSuccess: () => void;
	renderStickySection?: FormProps<TeamValues>["renderStickySection"];
}

/** The header and the content of a screen that assigns a team. */
export function EditAssignedTeam({
	initialAssignedUserIds,
	loading = false,
	savedRecord,
	onSubmit,
	onSubmitSuccess,
	renderStickySection,
}: EditAssignedTeamProps) {
	const { formatMessage } = useIntl();
	const { users, error, refetch } = useActivatedUsers();
	const formRef = useRef<FormHandle<TeamValues>>(null);
	useRefetchOnFocus({ refetch, hasResult: Boolean(users || error) });
	useTeamHeader((id) => {
		const selectedIds = formRef.current?.getValues("assignedUsers") ?? [];
		if (!selectedIds.includes(id)) formRef.current?.setValue("assignedUsers", [...selectedIds, id]);
	});

	// Stays mounted during a refetch, since unmounting would lose the selection.
	const [hasLoaded, setHasLoaded] = useState(false);
	if (!hasLoaded && users && !loading) setHasLoaded(true);
	if (!users || !hasLoaded)
		return <LoadAndError loading={!error} error={error} onRetry={refetch} />;

	const isListed = (id: string) => users.some((user) => user.id === id);

	async function send(ids: readonly string[], editFuture: boolean) {
		// An id that isn't listed belongs to a new user or to one who has left: the newest list tells which. For a record that
		// isn't saved yet, only users who were invited on this screen matter.
		const isMissingFromList = (id: string) =>
			!isListed(id) && (Boolean(savedRecord) || !initialAssignedUserIds.includes(id));
		const listedUsers = ids.some(isMissingFromList)
			? await fetchNewest(async () => (await refetch()).data?.users.nodes)
			: (users ?? []);
		return onSubmit(
			listedUsers.filter(({ id }) => ids.includes(id)),
			editFuture,
		);
	}

	const submit: FormProps<TeamValues>["onSubmit"] = async (values, changes, valuesBefore) => {
		const { assignedUsers, editFuture = false } = values;
		const sendTeam = (userIds: readonly string[]) => send(userIds, editFuture);
		if (!savedRecord) return sendTeam(assignedUsers);
		// An unchanged team is sent only to take off those who have left the business.
		const hasChanges = Object.keys(changes).length > 0;
		if (!hasChanges && assignedUsers.every(isListed)) return undefined;
		return saveSharedTeam({
			record: savedRecord,
			previousIds: valuesBefore.assignedUsers ?? [],
			selectedIds: assignedUsers,
			sendTeam,
		});
	};

	return (
		<Form<TeamValues>
			record={savedRecord?.id}
			formRef={formRef}
			initialValues={{ assignedUsers: [...initialAssignedUserIds] }}
			saveButtonLabel={formatMessage(messages.saveAssignedTeamLabel)}
			renderStickySection={renderStickySection}
			scrollEnabled={false}
			onSubmit={submit}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<Selection users={users} />
		</Form>
	);
}

function Selection({ users }: { users: readonly TeamUser[] }) {
	const { field } = useFormController({ name: "assignedUsers" });
	return (
		<View style={styles.selection}>
			<TeamSelector
				users={users}
				selectedUsers={field.value}
				setSelectedUsers={field.onChange}
				enableSearch
				enableToggleAll
			/>
		</View>
	);
}

/** Sets the title, and lets admins invite a user, who is selected at once. */
function useTeamHeader(onCreated: (userId: string) => void) {
	const { formatMessage } = useIntl();
	const isAdmin = useUserContext().user.admin;
	const latestOnCreated = useLatest(onCreated);
	const title = formatMessage(messages.assignedTeamTitle);
	const overrides = useMemo(
		() => ({
			title,
			headerRight: () => (
				<View style={styles.buttons}>
					{isAdmin ? (
						<AddUserButton
							// It passes an updater that adds the new user's id to a list.
							setNewlyCreatedUserIds={(update) => {
								for (const id of update([])) latestOnCreated.current(id);
							}}
						/>
					) : null}
					<BriskoAIButton />
				</View>
			),
		}),
		[title, isAdmin],
	);
	useModalHeader({ overrides });
}

const styles = StyleSheet.create({
	selection: { flex: 1, width: "100%" },
	buttons: { flexDirection: "row" },
});
