import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AddUserButton } from "@/components/AddUserButton";
import { Form } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { BriskoAIButton, useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { TeamSelector, type TeamUser } from "@/components/TeamSelector";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useUserContext } from "@/providers/User";
import { type FormHandle, type FormProps, useFormController } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { useActivatedUsers } from "./useActivatedUsers";

interface TeamValues {
	/** Their ids. */
	assignedUsers: string[];
	/** Of something that repeats: the next ones get this team too. */
	editFuture?: boolean;
}

interface EditAssignedTeamProps {
	initialAssignedUserIds: readonly string[];
	/** The caller has nothing to show yet. */
	loading?: boolean;
	/** Gets the chosen members in the order of the list. It rejects as a form's save does. */
	onSubmit: (users: TeamUser[], editFuture: boolean) => Promise<unknown>;
	onSubmitSuccess: () => void;
	renderStickySection?: FormProps<TeamValues>["renderStickySection"];
}

/** Header and content of a screen that chooses who does a piece of work. */
export function EditAssignedTeam({
	initialAssignedUserIds,
	loading = false,
	onSubmit,
	onSubmitSuccess,
	renderStickySection,
}: EditAssignedTeamProps) {
	const { formatMessage } = useIntl();
	const { users, error, refresh } = useActivatedUsers();
	const form = useRef<FormHandle<TeamValues>>(null);
	const [initialValues] = useState(() => ({ assignedUsers: [...initialAssignedUserIds] }));
	useRefetchOnFocus({ refetch: refresh, hasResult: Boolean(users || error) });
	useTeamHeader((id) => {
		const chosen = form.current?.getValues("assignedUsers") ?? [];
		if (!chosen.includes(id)) form.current?.setValue("assignedUsers", [...chosen, id]);
	});

	if (!users || loading) return <LoadAndError loading={!error} error={error} onRetry={refresh} />;
	return (
		<Form<TeamValues>
			formRef={form}
			initialValues={initialValues}
			saveButtonLabel={formatMessage(messages.saveAssignedTeamLabel)}
			renderStickySection={renderStickySection}
			scrollEnabled={false}
			onSubmit={({ assignedUsers, editFuture = false }) => {
				const chosen = new Set(assignedUsers);
				return onSubmit(
					users.filter(({ id }) => chosen.has(id)),
					editFuture,
				);
			}}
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

/** The title, and for an admin a way to invite somebody, who is chosen at once. */
function useTeamHeader(onCreated: (userId: string) => void) {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const isAdmin = useUserContext().user.admin;
	const latest = useLatest(onCreated);
	const title = formatMessage(messages.assignedTeamTitle);
	const overrides = useMemo(
		() => ({
			title,
			headerRight: () => (
				<View style={styles.buttons}>
					{isAdmin ? (
						<AddUserButton
							setNewlyCreatedUserIds={(update) => {
								for (const id of update([])) latest.current(id);
							}}
						/>
					) : null}
					<BriskoAIButton />
				</View>
			),
		}),
		[title, isAdmin],
	);
	const header = useBuildModalHeaderOptions({ overrides });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}

const styles = StyleSheet.create({
	selection: { flex: 1, width: "100%" },
	buttons: { flexDirection: "row" },
});
