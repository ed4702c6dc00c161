import { useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { MONEY_MANAGEMENT_WEBVIEW_ROUTE, open } from "@/navigation/routes";
import { Button, buildThemedStyles, Content, Form, Heading, Link, Text } from "@/tessaline";
import { BusinessNameOnCard } from "../../../../components/BusinessNameOnCard";
import { OnboardingContinueSVG } from "../../../../components/drawings";
import { NameInputs } from "../../../../components/NameInputs";
import {
	mapUSAStatesToChangeAddressFormUSAStates,
	ShippingAddress,
	UNITED_STATES,
} from "../../../../components/ShippingAddress";
import { MONEY_TERMS } from "../../../../moneyTerms";
import { messages } from "./messages";

interface Shipping<Value> {
	street1: Value;
	city: Value;
	province: Value;
	postalCode: Value;
}

export interface ConfirmedDetails {
	firstName: string;
	lastName: string;
	/** Only if the full name doesn't fit. */
	nameOnCard?: string;
	/** Empty to print none. */
	businessName: string;
	money: { shipping: Shipping<string> & { street2?: string; country: string } };
}

interface ChangeAddressFormProps {
	initialValues: { businessName?: string; money: { shipping: Partial<Shipping<string | null>> } };
	submitLoading: boolean;
	onSubmit: (details: ConfirmedDetails) => void;
}

/** The names on a card and the address that it is sent to. */
export function ChangeAddressForm({
	initialValues,
	submitLoading,
	onSubmit,
}: ChangeAddressFormProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [enableBusinessName, setEnableBusinessName] = useState(true);
	const { shipping } = initialValues.money;
	return (
		<Form<ConfirmedDetails>
			initialValues={{
				businessName: initialValues.businessName,
				money: {
					shipping: {
						street1: shipping.street1 ?? "",
						city: shipping.city ?? "",
						province: mapUSAStatesToChangeAddressFormUSAStates(shipping.province) ?? "",
						postalCode: shipping.postalCode ?? "",
						country: UNITED_STATES,
					},
				},
			}}
			onSubmit={async ({ firstName, lastName, nameOnCard, businessName, money }) => {
				const { street1, street2, city, province, postalCode, country } = money.shipping;
				onSubmit({
					firstName,
					lastName,
					nameOnCard: nameOnCard || undefined,
					businessName: enableBusinessName ? businessName : "",
					money: {
						shipping: {
							street1,
							street2: street2 || undefined,
							city,
							province,
							postalCode,
							country,
						},
					},
				});
			}}
			onSubmitSuccess={() => undefined}
			renderStickySection={(submit) => (
				<>
					{submitLoading ? <UnconfirmedRequestNotice /> : null}
					<Button
						label={formatMessage(messages.completeFormButtonLabel)}
						onPress={() => void submit()}
						loading={submitLoading}
					/>
				</>
			)}
		>
			<Content childSpacing="small">
				<View style={styles.picture}>
					<OnboardingContinueSVG />
				</View>
				<Heading level="subtitle" align="center">
					{formatMessage(messages.confirmCardDetailsHeading)}
				</Heading>
				<Text align="center">{formatMessage(messages.confirmCardDetailsSubHeading)}</Text>
			</Content>
			<DetailsFields
				enableBusinessName={enableBusinessName}
				setEnableBusinessName={setEnableBusinessName}
			/>
			<Content>
				<Text level="textSupporting" align="center" selectable={false}>
					{formatMessage(messages.briskoMoneyTermsAndConditions)}
					<Link
						level="textSupporting"
						onPress={() => open(MONEY_MANAGEMENT_WEBVIEW_ROUTE, { url: MONEY_TERMS })}
					>
						{formatMessage(messages.briskoMoneyTermsAndConditionsLinkText)}
					</Link>
				</Text>
			</Content>
		</Form>
	);
}

function DetailsFields({
	enableBusinessName,
	setEnableBusinessName,
}: {
	enableBusinessName: boolean;
	setEnableBusinessName: (isEnabled: boolean) => void;
}) {
	const { formatMessage } = useIntl();
	const { getValues, setValue, clearErrors, trigger } = useFormContext<ConfirmedDetails>();
	return (
		<Content spacing="base" childSpacing="small">
			<NameInputs
				setNameOnCard={(name) => setValue("nameOnCard", name)}
				getFirstName={() => getValues("firstName")}
				getLastName={() => getValues("lastName")}
			/>
			<BusinessNameOnCard
				enableBusinessName={enableBusinessName}
				onCheckboxChange={() => {
					clearErrors("businessName");
					setEnableBusinessName(!enableBusinessName);
				}}
			/>
			<ShippingAddress
				primaryLabel={formatMessage(messages.shippingAddressPlaceholder)}
				onAutocompleteAddressSelected={() => void trigger("money.shipping")}
			/>
		</Content>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));
