import { useFocusEffect } from "@react-navigation/native";
import {
	Fragment,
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
import { isFilledIn } from "@/components/CustomField";
import {
	buildThemedStyles,
	Card,
	Content,
	type FormScrollView,
	FormSubmissionContext,
} from "@/tessaline";
import {
	AdditionalClientFields,
	Billing,
	ClientName,
	Divider,
	Emails,
	Phones,
	Property,
} from "../../components/ClientFields";
import { useClientInDraft } from "../../components/InlineClientCreate/useClientInDraft";
import { LeadSourceAction } from "../../components/LeadSource";
import {
	type UpdateClient,
	useBlankClient,
	useClientCreateReducer,
	useClientViewPermissions,
} from "../../hooks";
import {
	type ClientCreateState,
	initClientCreate,
	mergeContact,
	parseSearchedClient,
} from "../../utils/clientCreate";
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

/** Loads the business's custom fields. */
function BlankClient({ update }: { update: UpdateClient }) {
	useBlankClient(update);
	return null;
}

/** Includes the client in the form's draft. */
function Kept({
	state,
	update,
	onTakenBack,
}: {
	state: ClientCreateState;
	update: UpdateClient;
	onTakenBack: () => void;
}) {
	useClientInDraft(state, update, onTakenBack);
	return null;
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
	const styles = useStyles();
	const [initialClient] = useState(() =>
		clientName ? { ...initClientCreate, ...parseSearchedClient(clientName) } : initClientCreate,
	);
	const { state, update, latest } = useClientCreateReducer(initialClient);
	useImperativeHandle(clientRef, () => () => latest.current, [latest]);
	const { setValue } = useFormContext();
	const submission = useContext(FormSubmissionContext);
	// After a visit to another screen, the banner of a failed save is out of date.
	useFocusEffect(useCallback(() => submission?.clearFailure(), [submission]));
	/** Marks changes made without typing, so that leaving asks about them too. */
	const markChanged = useCallback(
		() => setValue("isChanged", true, { shouldDirty: true }),
		[setValue],
	);

	/** Rows added by hand take the focus; those of an import or a draft don't. */
	const [autoFocusChildren, setAutoFocusChildren] = useState(true);
	const suppressAutoFocus = useCallback(() => {
		setAutoFocusChildren(false);
		setTimeout(() => setAutoFocusChildren(true));
	}, []);

	/** A restored draft isn't hidden behind buttons. */
	const [isRestored, setIsRestored] = useState(false);
	const markRestored = useCallback(() => {
		setIsRestored(true);
		suppressAutoFocus();
	}, [suppressAutoFocus]);

	const appliedNameRef = useRef(clientName);
	useEffect(() => {
		if (!clientName || clientName === appliedNameRef.current) return;
		appliedNameRef.current = clientName;
		update(parseSearchedClient(clientName));
	}, [clientName, update]);

	const lastContactRef = useRef<ImportedContact>(undefined);
	const fillInContact = (contact: ImportedContact) => {
		onImported?.();
		suppressAutoFocus();
		markChanged();
		const client = mergeContact(latest.current, contact, lastContactRef.current);
		lastContactRef.current = contact;
		update(client);
		// The first name's validation reads the form's values.
		for (const name of ["firstName", "lastName"] as const)
			setValue(name, client[name], { shouldValidate: Boolean(client[name]) });
	};

	const write = useMemo(() => {
		const to =
			<Key extends keyof ClientCreateState>(key: Key) =>
			(value: ClientCreateState[Key]) =>
				update({ [key]: value });
		return {
			phones: to("phones"),
			emails: to("emails"),
			clientCustomFields: to("clientCustomFields"),
			property: to("property"),
			propertyCustomFields: to("propertyCustomFields"),
			matches: to("billingAddressMatchesProperty"),
			billingAddress: to("billingAddress"),
			source(sourceAttributes: ClientCreateState["sourceAttributes"]) {
				markChanged();
				update({ sourceAttributes });
			},
		};
	}, [update, markChanged]);

	const { firstName, lastName, companyName, isCompany, phones, emails } = state;
	const names = useMemo(
		() => ({ firstName, lastName, companyName, isCompany }),
		[firstName, lastName, companyName, isCompany],
	);
	const matches = state.billingAddressMatchesProperty;
	const matchesToggle = useMemo(
		() => ({ value: matches ? "on" : "off", display: "show" }) as const,
		[matches],
	);
	const form = { isCreate: true, autoFocusChildren, scrollViewRef, topOfFormRef };

	const { canManageLeadSources } = useClientViewPermissions();
	const hasPhones = phones.length > 0;
	const hasEmails = emails.length > 0;
	/** One card as long as it holds only buttons; numbers and addresses get cards of their own. */
	const sections = [
		{
			key: "phones",
			beginsCard: true,
			fields: <Phones phones={phones} autoFocus={autoFocusChildren} onChange={write.phones} />,
		},
		{
			key: "emails",
			beginsCard: hasPhones,
			fields: <Emails emails={emails} autoFocus={autoFocusChildren} onChange={write.emails} />,
		},
		canManageLeadSources &&
			!isReduced && {
				key: "leadSource",
				beginsCard: hasPhones && hasEmails,
				fields: (
					<LeadSourceAction
						leadSource={state.sourceAttributes}
						onSelectChange={write.source}
						useIconContainer
					/>
				),
			},
		state.clientCustomFields.length > 0 && {
			key: "customFields",
			beginsCard: hasEmails,
			fields: (
				<AdditionalClientFields
					customFields={state.clientCustomFields}
					autoFocus={autoFocusChildren}
					shouldReveal={isRestored && state.clientCustomFields.some(isFilledIn)}
					onChangeCustomFields={write.clientCustomFields}
				/>
			),
		},
	].filter((section) => section !== false);

	const firstNameRequired = useMemo(
		() => ({ firstName: { required: formatMessage(messages.firstNameRequired) } }),
		[formatMessage],
	);

	return (
		<View ref={topOfFormRef} collapsable={false}>
			<Kept state={state} update={update} onTakenBack={markRestored} />
			{isReduced ? null : <BlankClient update={update} />}
			<Card>
				<Content>
					<AddFromContacts onStartSelection={onStartImport} onContactSelected={fillInContact} />
					<View>
						<ClientName
							names={names}
							showCompany={!isReduced}
							validations={isReduced ? firstNameRequired : undefined}
							onChange={update}
						/>
					</View>
				</Content>
			</Card>
			<Divider />
			{sections.map(({ key, beginsCard, fields }, at) => (
				<Fragment key={key}>
					{beginsCard && at > 0 ? <Divider /> : null}
					<View
						style={[
							styles.section,
							beginsCard && styles.first,
							(sections[at + 1]?.beginsCard ?? true) && styles.last,
						]}
					>
						{fields}
					</View>
				</Fragment>
			))}
			<Divider />
			<Card>
				<Content>
					<View>
						<Property
							{...form}
							newProperty
							isRestored={isRestored}
							property={state.property}
							propertyCustomFields={state.propertyCustomFields}
							showCustomFields={!isReduced}
							billingMatchesPropertyToggle={isReduced ? undefined : matchesToggle}
							onPropertyChange={write.property}
							onPropertyCustomFieldsChange={write.propertyCustomFields}
							onBillingAddressMatchesPropertyChange={write.matches}
						/>
					</View>
				</Content>
			</Card>
			{matches ? null : (
				<>
					<Divider />
					<Card header={{ title: formatMessage(messages.billingCardTitle) }}>
						<Content>
							<View>
								<Billing
									{...form}
									billingAddress={state.billingAddress}
									onBillingAddressChange={write.billingAddress}
								/>
							</View>
						</Content>
					</Card>
				</>
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	section: { paddingHorizontal: tokens["space-base"], backgroundColor: tokens["color-surface"] },
	first: { paddingTop: tokens["space-base"] },
	last: { paddingBottom: tokens["space-small"] },
}));
