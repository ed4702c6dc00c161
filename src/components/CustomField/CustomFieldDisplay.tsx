import { useIntl } from "react-intl";
import { View } from "react-native";
import { TitledDetail } from "@/components/TitledDetail";
import {
	ActionItem,
	type ActionItemProps,
	buildThemedStyles,
	Content,
	copyTextToClipboard,
} from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { groupCustomFields } from "./groupCustomFields";
import { MarketplaceAppHeader } from "./MarketplaceAppHeader";
import { messages } from "./messages";

interface CustomFieldDisplayProps {
	customFields: readonly CustomFieldValue[];
	/** Turns the whole block into one pressable row, e.g. to edit the record. */
	actionItemProps?: ActionItemProps;
}

/** The custom fields of a record. An app's fields are grouped below its name. */
export function CustomFieldDisplay({ customFields, actionItemProps }: CustomFieldDisplayProps) {
	const styles = useStyles();
	const groups = groupCustomFields(customFields, true).map((group) => {
		const details = group.customFields.map((field) => (
			<FieldDetail key={field.customFieldConfiguration.id} field={field} />
		));
		if (!group.applicationId) return details;
		return (
			<View key={group.applicationId} style={styles.group}>
				<MarketplaceAppHeader appName={group.applicationName ?? ""} url={group.applicationUrl} />
				<View style={styles.appFields}>
					<Content spacing="none" childSpacing="small">
						{details}
					</Content>
				</View>
			</View>
		);
	});
	const content = (
		<Content spacing="none" childSpacing="small">
			{groups}
		</Content>
	);
	return actionItemProps ? <ActionItem {...actionItemProps}>{content}</ActionItem> : content;
}

const NO_VALUE_TEXT = "—";

function FieldDetail({ field }: { field: CustomFieldValue }) {
	const { formatMessage } = useIntl();
	const url = field.__typename === "CustomFieldLink" ? field.valueLink?.url : undefined;
	if (url) {
		const message = formatMessage(messages.urlCopiedSuccessfullyMessage);
		const copy = () => copyTextToClipboard(url, { message, bottomTabsVisible: true });
		return (
			<TitledDetail
				title={field.label}
				displayText={field.valueLink?.text || url}
				hyperlink
				// If no app can open the link, it is copied.
				onPress={() => void openExternalUrl({ url: withScheme(url), onError: copy })}
				onLongPress={copy}
			/>
		);
	}
	const yesOrNo = formatMessage(field.valueTrueFalse ? messages.true : messages.false);
	return (
		<TitledDetail
			title={field.label}
			displayText={getDisplayText(field, yesOrNo) || NO_VALUE_TEXT}
			displayTextLinkable={field.__typename === "CustomFieldText"}
		/>
	);
}

/** Users also enter links without a scheme, such as "example.com/gate". */
const withScheme = (url: string) => (/^\s*[a-z]+:/i.test(url) ? url : `https://${url.trim()}`);

function getDisplayText(field: CustomFieldValue, yesOrNo: string): string | null | undefined {
	const withUnit = (value: string) => [value, field.unit].filter(Boolean).join(" ");
	switch (field.__typename) {
		case "CustomFieldText":
			return field.valueText;
		case "CustomFieldTrueFalse":
			return yesOrNo;
		case "CustomFieldDropdown":
			return field.valueDropdown;
		case "CustomFieldNumeric":
			return typeof field.valueNumeric === "number" ? withUnit(`${field.valueNumeric}`) : undefined;
		case "CustomFieldArea": {
			const { length, width } = field.valueArea ?? {};
			return length || width ? withUnit(`${length ?? 0} × ${width ?? 0}`) : undefined;
		}
		default:
			return field.valueLink?.text;
	}
}

const useStyles = buildThemedStyles((tokens) => ({
	group: { marginTop: tokens["space-small"] },
	appFields: {
		marginLeft: 9,
		marginTop: tokens["space-small"],
		paddingLeft: 19,
		paddingBottom: tokens["space-small"],
		borderLeftWidth: tokens["border-base"],
		borderLeftColor: tokens["color-border"],
	},
}));
