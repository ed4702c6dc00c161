import { type RefObject, useMemo, useRef } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import { type ClientAction, useClientAction } from "@/components/ClientAndPropertyActionItems";
import { getErrorMessage } from "@/components/LoadAndError";
import { useClientSelect } from "@/modules/SelectClientAndProperty";
import { useAuthorize } from "@/providers/Authorization";
import { Button, buildThemedStyles, Card, Content, type FormScrollView } from "@/tessaline";
import { type UpdateClient, useBlankClient } from "../../hooks";
import type {
	ClientCreateState,
	EmailEntry,
	PhoneEntry,
	PropertyValue,
} from "../../utils/clientCreate";
import { ClientName, Emails, Phones, Property } from "../ClientFields";
import { messages } from "./messages";
import { useClientInDraft } from "./useClientInDraft";

interface InlineClientCreateProps {
	/** Both from `useInlineClientCreate`. */
	state: ClientCreateState;
	update: UpdateClient;
	scrollViewRef?: RefObject<FormScrollView | null>;
	addressRequired?: boolean;
	/** Called when the user wants to select an existing client instead. */
	onClientEditPressCallback?: ClientAction["onPress"];
	/** Called with whether the client is new. */
	onClientSelectedCallback?: (isNew: boolean) => void;
}

/**
 * A new client inside the form of a first job, quote or invoice. The form's "Save" creates the client; its draft
 * includes it.
 */
export function InlineClientCreate({
	state,
	update,
	scrollViewRef,
	addressRequired = true,
	onClientEditPressCallback,
	onClientSelectedCallback,
}: InlineClientCreateProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const cardRef = useRef<ViewInstance>(null);
	const { clientError, setSelectedClientById } = useClientSelect();
	useClientInDraft(state, update);
	useBlankClient(update);

	// The same objects while nothing in them changes, so that typing rerenders only the fields concerned.
	const { firstName, lastName, readOnly = false } = state;
	const names = useMemo(() => ({ firstName, lastName }), [firstName, lastName]);
	const nameValidations = useMemo(
		() => ({ firstName: { required: formatMessage(messages.firstNameRequired) } }),
		[formatMessage],
	);
	const addressValidations = useMemo(() => {
		if (!addressRequired) return undefined;
		return { addressValidations: { required: formatMessage(messages.addressRequired) } };
	}, [formatMessage, addressRequired]);
	const changeHandlers = useMemo(
		() => ({
			changeProperty: (property: PropertyValue) => update({ property }),
			changePhones: (phones: PhoneEntry[]) => update({ phones }),
			changeEmails: (emails: EmailEntry[]) => update({ emails }),
		}),
		[update],
	);
	return (
		<View
			ref={cardRef}
			collapsable={false}
			pointerEvents={readOnly ? "none" : "auto"}
			aria-disabled={readOnly}
			style={readOnly && styles.readOnly}
		>
			<Card error={getErrorMessage(clientError, formatMessage)}>
				<Content>
					<SelectExistingClient
						onPress={onClientEditPressCallback}
						onClientSelect={(id, isNew) => {
							onClientSelectedCallback?.(isNew);
							void setSelectedClientById(id);
						}}
					/>
					<View>
						<ClientName
							names={names}
							showCompany={false}
							validations={nameValidations}
							onChange={update}
						/>
						<Property
							isCreate
							newProperty
							noFieldNamePrefix
							showCustomFields={false}
							property={state.property}
							validations={addressValidations}
							scrollViewRef={scrollViewRef}
							topOfFormRef={cardRef}
							onPropertyChange={changeHandlers.changeProperty}
						/>
						<Phones phones={state.phones} autoFocus onChange={changeHandlers.changePhones} />
						<Emails emails={state.emails} autoFocus onChange={changeHandlers.changeEmails} />
					</View>
				</Content>
			</Card>
		</View>
	);
}

/** Opens the list of clients, for users who may pick one. */
function SelectExistingClient(callbacks: Pick<ClientAction, "onPress" | "onClientSelect">) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { onPress } = useClientAction({
		...callbacks,
		canEdit: can("editClients"),
		canViewClients: false,
	});
	if (!onPress) return null;
	return (
		<Button
			type="secondary"
			icon="search"
			label={formatMessage(messages.selectExistingClient)}
			onPress={onPress}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	readOnly: { opacity: tokens["opacity-pressed"] },
}));
