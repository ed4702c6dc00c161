import type { RefObject } from "react";
import { useWatch } from "react-hook-form";
import { View, type ViewInstance } from "react-native";
import { BillingCard, Divider, Property } from "@/features/Client";
import { Card, Content, type FormScrollView } from "@/tessaline";
import type { PropertyFormValues } from "./propertyForm";

interface PropertiesFormSectionProps {
	newProperty: boolean;
	initialProperty: PropertyFormValues["property"];
	showBillingSection: boolean;
	scrollViewRef: RefObject<FormScrollView | null>;
	topOfFormRef: RefObject<ViewInstance | null>;
}

/** The property, and the billing address if it differs. */
export function PropertiesFormSection({
	newProperty,
	initialProperty,
	showBillingSection,
	scrollViewRef,
	topOfFormRef,
}: PropertiesFormSectionProps) {
	const isBilledHere: boolean = useWatch({ name: "property.matchesBilling" });
	// The form holds the selected rate.
	const { taxRateId: _, ...property } = initialProperty;
	return (
		<View ref={topOfFormRef} collapsable={false}>
			<Card>
				<Content>
					<View>
						<Property
							property={property}
							propertyCustomFields={initialProperty.customFields}
							newProperty={newProperty}
							billingMatchesPropertyToggle={{
								value: isBilledHere ? "on" : "off",
								display: showBillingSection ? "show" : "hide",
							}}
							scrollViewRef={scrollViewRef}
							topOfFormRef={topOfFormRef}
						/>
					</View>
				</Content>
			</Card>
			{showBillingSection && !isBilledHere ? (
				<>
					<Divider />
					<BillingCard showTitle />
				</>
			) : null}
		</View>
	);
}
