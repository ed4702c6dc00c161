/*
 * Shows the Address component in two ways within one form. The first gets its value and its open
 * state from this page; the second gets no address and shares its prefix with the form's initial
 * values. Below each one, the latest value is printed as JSON.
 */
import { useState } from "react";
import { useIntl } from "react-intl";
import { Form, Text } from "@/tessaline";
import { Address, type AddressValue } from ".";
import { messages } from "./messages";

const storedAddress = {
	street1: "1425 Harrison Boulevard",
	street2: "Apt 4",
	city: "Boise",
	province: "ID",
	postalCode: "83702",
	country: "United States",
	latitude: 43.632,
	longitude: -116.209,
	placeId: "place-0",
};

function Addresses() {
	const { formatMessage } = useIntl();
	const [isOpen, setIsOpen] = useState(false);
	// Goes back into the first Address, so each change makes a full round through this state.
	const [created, setCreated] = useState<AddressValue>({});
	// Only feeds the printed text. It starts with the stored address so that the text matches the
	// form's initial values before the first change.
	const [edited, setEdited] = useState<AddressValue>(storedAddress);
	return (
		<Form
			initialValues={{ billing: storedAddress }}
			onSubmit={async () => undefined}
			onSubmitSuccess={() => undefined}
		>
			<Address
				address={created}
				attributes={{
					fieldNamePrefix: "property",
					primaryLabel: formatMessage(messages.street1Placeholder),
				}}
				onChange={setCreated}
				showAllFields={isOpen}
				toggleAdditionalFields={setIsOpen}
				channel={1}
				useControlledInputs
			/>
			<Text testID="created">{JSON.stringify(created)}</Text>
			<Address
				attributes={{ fieldNamePrefix: "billing", primaryLabel: "Billing address" }}
				onChange={setEdited}
				channel={4}
			/>
			<Text testID="edited">{JSON.stringify(edited)}</Text>
		</Form>
	);
}

export default { title: "Address", Page: Addresses };
