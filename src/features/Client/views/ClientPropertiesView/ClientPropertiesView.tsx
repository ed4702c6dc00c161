import { memo } from "react";
import { useIntl } from "react-intl";
import { FlatList, View } from "react-native";
import { AddressOptions } from "@/components/AddressOptions";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { CustomFieldDisplay } from "@/components/CustomField";
import { EditableBlock } from "@/components/EditableBlock";
import { TitledDetail } from "@/components/TitledDetail";
import type { ClientProperty } from "@/hooks/useClientQuery";
import { buildThemedStyles, Card, Content, EmptyState, useReportScrolled } from "@/tessaline";
import { formattedAddress } from "@/utils/format";
import { getTaxPercentage } from "../../utils/getTaxPercentage";
import { messages } from "./messages";

interface CardProps {
	/** For properties without a rate of their own. */
	defaultTaxRate?: number;
	/** Only for users who may edit. */
	onEdit?: (property: ClientProperty) => void;
}

interface ClientPropertiesViewProps extends CardProps {
	properties: readonly ClientProperty[];
}

export function ClientPropertiesView({ properties, ...card }: ClientPropertiesViewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const reportScrolled = useReportScrolled();
	return (
		<FlatList
			{...reportScrolled}
			data={properties}
			keyExtractor={({ id }) => id}
			renderItem={({ item, index }) => (
				<View testID={`Property list card ${index}`}>
					<PropertyCard property={item} {...card} />
				</View>
			)}
			ListEmptyComponent={
				<EmptyState icon="property" description={formatMessage(messages.noProperties)} />
			}
			contentContainerStyle={styles.list}
			initialNumToRender={8}
			windowSize={7}
		/>
	);
}

const PropertyCard = memo(function PropertyCard({
	property,
	defaultTaxRate,
	onEdit,
}: CardProps & { property: ClientProperty }) {
	const { formatMessage } = useIntl();
	const { name, address, customFields } = property;
	const title = name || formattedAddress(address);
	const taxPercentage = getTaxPercentage(property, defaultTaxRate);
	return (
		<Card>
			<EditableBlock
				title={title}
				editLabel={`${formatMessage(messages.editButton)} ${title}`}
				onEdit={onEdit && (() => onEdit(property))}
				observability-label="PROPERTY"
			>
				<Content spacing="none" childSpacing="small">
					{name ? <AddressOptions address={address} /> : null}
					{taxPercentage !== undefined ? (
						<TitledDetail
							title={formatMessage(messages.taxRate)}
							displayText={`${taxPercentage}%`}
						/>
					) : null}
					{customFields.length > 0 ? <CustomFieldDisplay customFields={customFields} /> : null}
				</Content>
			</EditableBlock>
		</Card>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	list: { rowGap: tokens["space-small"], paddingBottom: QUICK_CREATE_SAFE_AREA },
}));
