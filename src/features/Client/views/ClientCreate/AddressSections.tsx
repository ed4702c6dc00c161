import { type RefObject, useCallback, useMemo } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import type { AddressValue } from "@/components/Address";
import type { CustomFieldValue } from "@/components/CustomField";
import { Card, Content, type FormScrollView } from "@/tessaline";
import { Billing, Divider, Property } from "../../components/ClientFields";
import type { UpdateClient } from "../../hooks";
import type { ClientCreateState, PropertyValue } from "../../utils/clientCreate";
import { messages } from "./messages";

interface AddressSectionsProps {
	client: ClientCreateState;
	update: UpdateClient;
	autoFocus: boolean;
	isRestored: boolean;
	/** Leaves out the custom fields and the billing address, as at a point of sale. */
	isReduced: boolean;
	scrollViewRef: RefObject<FormScrollView | null>;
	topOfFormRef: RefObject<ViewInstance | null>;
}

/** A new client's property, and the billing address if it is another one. */
export function AddressSections({
	client,
	update,
	autoFocus,
	isRestored,
	isReduced,
	scrollViewRef,
	topOfFormRef,
}: AddressSectionsProps) {
	const { formatMessage } = useIntl();
	const { billingAddressMatchesProperty } = client;

	// The same objects while nothing in them changes, so that typing elsewhere doesn't rerender the cards.
	const billingToggle = useMemo(
		() => ({ value: billingAddressMatchesProperty ? "on" : "off", display: "show" }) as const,
		[billingAddressMatchesProperty],
	);
	const propertyHandlers = useMemo(
		() => ({
			onPropertyChange: (property: PropertyValue) => update({ property }),
			onPropertyCustomFieldsChange: (propertyCustomFields: CustomFieldValue[]) =>
				update({ propertyCustomFields }),
			onBillingAddressMatchesPropertyChange: (matches: boolean) =>
				update({ billingAddressMatchesProperty: matches }),
		}),
		[update],
	);
	const changeBillingAddress = useCallback(
		(billingAddress: AddressValue) => update({ billingAddress }),
		[update],
	);

	return (
		<>
			<Card>
				<Content>
					<View>
						<Property
							{...propertyHandlers}
							isCreate
							newProperty
							isRestored={isRestored}
							property={client.property}
							propertyCustomFields={client.propertyCustomFields}
							showCustomFields={!isReduced}
							billingMatchesPropertyToggle={isReduced ? undefined : billingToggle}
							autoFocusChildren={autoFocus}
							scrollViewRef={scrollViewRef}
							topOfFormRef={topOfFormRef}
						/>
					</View>
				</Content>
			</Card>
			{billingAddressMatchesProperty ? null : (
				<>
					<Divider />
					<Card header={{ title: formatMessage(messages.billingCardTitle) }}>
						<Content>
							<View>
								<Billing
									isCreate
									billingAddress={client.billingAddress}
									onBillingAddressChange={changeBillingAddress}
									autoFocusChildren={autoFocus}
									scrollViewRef={scrollViewRef}
									topOfFormRef={topOfFormRef}
								/>
							</View>
						</Content>
					</Card>
				</>
			)}
		</>
	);
}
