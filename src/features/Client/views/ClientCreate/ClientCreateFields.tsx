import { useFocusEffect } from "@react-navigation/native";
import {
	type RefObject,
	useCallback,
	useContext,
	useEffect,
	useImperativeHandle,
	useMemo,
	useRef,
	useState,
} from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import { AddFromContacts, type ImportedContact } from "@/components/AddFromContacts";
import { Card, Content, type FormScrollView, FormSubmissionContext } from "@/tessaline";
import { ClientName, Divider } from "../../components/ClientFields";
import { useClientInDraft } from "../../components/InlineClientCreate/useClientInDraft";
import { type UpdateClient, useBlankClient, useClientCreateReducer } from "../../hooks";
import {
	type ClientCreateState,
	initClientCreate,
	parseSearchedClient,
} from "../../utils/clientCreate";
import { mergeContact } from "../../utils/mergeContact";
import { AddressSections } from "./AddressSections";
import { ContactSections } from "./ContactSections";
import { messages } from "./messages";

interface ClientCreateFieldsProps {
	/** The text of the search that didn't find the client. */
	clientName?: string;
	/** Returns what was typed so far. */
	clientRef: RefObject<(() => ClientCreateState) | null>;
	scrollViewRef: RefObject<FormScrollView | null>;
	topOfFormRef: RefObject<ViewInstance | null>;
	onStartImport?: () => void;
	onImported?: () => void;
	/** Asks only for what a point of sale needs: a first name, how to reach the client, and an address. */
	isReduced?: boolean;
}

/** Holds the new client inside the form, so that typing rerenders only the card concerned. */
export function ClientCreateFields({
	clientName,
	clientRef,
	scrollViewRef,
	topOfFormRef,
	onStartImport,
	onImported,
	isReduced = false,
}: ClientCreateFieldsProps) {
	const { formatMessage } = useIntl();
	const [initialClient] = useState(() =>
		clientName ? { ...initClientCreate, ...parseSearchedClient(clientName) } : initClientCreate,
	);
	const { state, update, latestRef } = useClientCreateReducer(initialClient);
	useImperativeHandle(clientRef, () => () => latestRef.current, [latestRef]);
	useClearFailureOnFocus();
	useNewSearchText(clientName, update);

	const { setValue } = useFormContext();
	/** Marks changes made without typing, so that leaving asks about them too. */
	const markChanged = useCallback(
		() => setValue("isChanged", true, { shouldDirty: true }),
		[setValue],
	);

	const { isAutoFocusOn, suppressAutoFocus } = useAutoFocus();
	/** A restored draft isn't hidden behind buttons. */
	const [isRestored, setIsRestored] = useState(false);
	const markRestored = useCallback(() => {
		setIsRestored(true);
		suppressAutoFocus();
	}, [suppressAutoFocus]);

	const lastContactRef = useRef<ImportedContact>(undefined);
	const fillInContact = (contact: ImportedContact) => {
		onImported?.();
		suppressAutoFocus();
		markChanged();
		const client = mergeContact(latestRef.current, contact, lastContactRef.current);
		lastContactRef.current = contact;
		update(client);
		// The first name's validation reads the form's values.
		setValue("firstName", client.firstName, { shouldValidate: Boolean(client.firstName) });
		setValue("lastName", client.lastName, { shouldValidate: Boolean(client.lastName) });
	};

	// The same objects while nothing in them changes, so that typing elsewhere doesn't rerender the names.
	const { firstName, lastName, companyName, isCompany } = state;
	const names = useMemo(
		() => ({ firstName, lastName, companyName, isCompany }),
		[firstName, lastName, companyName, isCompany],
	);
	const nameValidations = useMemo(
		() => ({ firstName: { required: formatMessage(messages.firstNameRequired) } }),
		[formatMessage],
	);

	return (
		<View ref={topOfFormRef} collapsable={false}>
			<ClientInDraft state={state} update={update} onRestored={markRestored} />
			{isReduced ? null : <BlankClient update={update} />}
			<Card>
				<Content>
					<AddFromContacts onStartSelection={onStartImport} onContactSelected={fillInContact} />
					<View>
						<ClientName
							names={names}
							showCompany={!isReduced}
							validations={isReduced ? nameValidations : undefined}
							onChange={update}
						/>
					</View>
				</Content>
			</Card>
			<Divider />
			<ContactSections
				client={state}
				update={update}
				markChanged={markChanged}
				autoFocus={isAutoFocusOn}
				isRestored={isRestored}
				isReduced={isReduced}
			/>
			<Divider />
			<AddressSections
				client={state}
				update={update}
				autoFocus={isAutoFocusOn}
				isRestored={isRestored}
				isReduced={isReduced}
				scrollViewRef={scrollViewRef}
				topOfFormRef={topOfFormRef}
			/>
		</View>
	);
}

/** Loads the business's custom fields. A component, since a reduced form leaves it out, which a hook can't be. */
function BlankClient({ update }: { update: UpdateClient }) {
	useBlankClient(update);
	return null;
}

interface ClientInDraftProps {
	state: ClientCreateState;
	update: UpdateClient;
	onRestored: () => void;
}

/** Includes the client in the form's draft. A component, so that the form's copy of the client rerenders only this. */
function ClientInDraft({ state, update, onRestored }: ClientInDraftProps) {
	useClientInDraft(state, update, onRestored);
	return null;
}

/** After a visit to another screen, the banner of a failed save is out of date. */
function useClearFailureOnFocus(): void {
	const submission = useContext(FormSubmissionContext);
	useFocusEffect(useCallback(() => submission?.clearFailure(), [submission]));
}

/** Fills in the text of another search, if the screen is opened again with one. */
function useNewSearchText(clientName: string | undefined, update: UpdateClient): void {
	const appliedNameRef = useRef(clientName);
	useEffect(() => {
		if (!clientName || clientName === appliedNameRef.current) return;
		appliedNameRef.current = clientName;
		update(parseSearchedClient(clientName));
	}, [clientName, update]);
}

/** Rows added by hand take the focus; those of an import or a draft don't. */
function useAutoFocus() {
	const [isAutoFocusOn, setIsAutoFocusOn] = useState(true);
	const suppressAutoFocus = useCallback(() => {
		setIsAutoFocusOn(false);
		// A row reads this only when it appears. Those of the import or draft do so before the timeout.
		setTimeout(() => setIsAutoFocusOn(true));
	}, []);
	return { isAutoFocusOn, suppressAutoFocus };
}
