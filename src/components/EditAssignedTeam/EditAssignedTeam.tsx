import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AddUserButton } from "@/components/AddUserButton";
import { Form } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { BriskoAIButton, useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { TeamSelector, type TeamUser } from "@/components/TeamSelector";
import { fetchNewest } from "@/graphql/submit";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useUserContext } from "@/providers/User";
import { type FormHandle, type FormProps, useFormController } from "@/tessaline";
import { idsOf, mergeTeamChanges } from "@/utils/mergeListChanges";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { restoreTicks } from "./restoreTicks";
import { useActivatedUsers } from "./useActivatedUsers";

/** Longer than the time between fetching the newest team and saving a new one. */
const OVERLAP = 2000;

/** The latest save for each record: an earlier one must not restore what the user has changed since. */
const lastSaves = new Map<string, object>();

interface TeamValues {
	/** The users' ids. */
	assignedUsers: string[];
	/** For a recurring record: the following ones get this team too. */
	editFuture?: boolean;
}

/** A saved record. Other users change its team too, and the team is always sent as a whole. */
export interface SharedWork {
	id: string;
	/** Fetches the current team. */
	fetchTeam: () => Promise<readonly { id: string }[] | null | undefined>;
}

interface EditAssignedTeamProps {
	initialAssignedUserIds: readonly string[];
	/** The caller's data is still loading. */
	loading?: boolean;
	/** Undefined for a new record. */
	work?: SharedWork;
	/** Called with the members in the list's order. Rejects with a `FormSubmitError`. */
	onSubmit: (users: TeamUser[], editFuture: boolean) => Promise<unknown>;
	onSubmitSuccess: () => void;
	renderStickySection?: FormProps<TeamValues>["renderStickySection"];
}

/** The header and the content of a screen that assigns a team. */
export function EditAssignedTeam({
	initialAssignedUserIds,
	loading = false,
	work,
	onSubmit,
	onSubmitSuccess,
	renderStickySection,
}: EditAssignedTeamProps) {
	const { formatMessage } = useIntl();
	const { users, error, refetch } = useActivatedUsers();
	const form = useRef<FormHandle<TeamValues>>(null);
	useRefetchOnFocus({ refetch, hasResult: Boolean(users || error) });
	useTeamHeader((id) => {
		const chosen = form.current?.getValues("assignedUsers") ?? [];
		if (!chosen.includes(id)) form.current?.setValue("assignedUsers", [...chosen, id]);
	});

	// Stays mounted during a refetch, since unmounting would lose the selection.
	const [isShown, setIsShown] = useState(false);
	if (!isShown && users && !loading) setIsShown(true);
	if (!users || !isShown) return <LoadAndError loading={!error} error={error} onRetry={refetch} />;

	const isListed = (id: string) => users.some((user) => user.id === id);

	async function save(chosen: readonly string[], before: readonly string[], editFuture: boolean) {
		if (!work) return send(chosen, editFuture);
		const save = {};
		lastSaves.set(work.id, save);
		const fetchIds = async () => idsOf(await fetchNewest(work.fetchTeam));
		const newest = await fetchIds();
		const wanted = mergeTeamChanges(newest, before, chosen);
		const answer = await send(wanted, editFuture);
		const insist = async () => {
			await pause(OVERLAP);
			const restored = restoreTicks(newest, wanted, await fetchIds());
			if (restored && lastSaves.get(work.id) === save) await send(restored, editFuture);
		};
		void insist().catch(() => undefined);
		return answer;
	}

	async function send(ids: readonly string[], editFuture: boolean) {
		// An id that isn't listed belongs to a new user or to one who has left. The newest list tells which. A team that is
		// only on the phone needs it just for somebody who was invited here.
		const isUnclear = (id: string) =>
			!isListed(id) && (Boolean(work) || !initialAssignedUserIds.includes(id));
		const listed = ids.some(isUnclear)
			? await fetchNewest(async () => (await refetch()).data?.users.nodes)
			: (users ?? []);
		return onSubmit(
			listed.filter(({ id }) => ids.includes(id)),
			editFuture,
		);
	}
	return (
		<Form<TeamValues>
			record={work?.id}
			formRef={form}
			initialValues={{ assignedUsers: [...initialAssignedUserIds] }}
			saveButtonLabel={formatMessage(messages.saveAssignedTeamLabel)}
			renderStickySection={renderStickySection}
			scrollEnabled={false}
			onSubmit={async ({ assignedUsers, editFuture = false }, changes, before) =>
				work && !Object.keys(changes).length && assignedUsers.every(isListed)
					? undefined
					: save(assignedUsers, before.assignedUsers ?? [], editFuture)
			}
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
