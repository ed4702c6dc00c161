import { gql } from "@apollo/client";

/** What every record's custom fields are shown and edited with. */
export const CustomFieldFragment = gql`
	fragment CustomField on CustomFieldInterface {
		__typename
		id
		label
		customFieldConfiguration {
			id
			sortOrder
			readOnly
			archived
			app {
				id
				name
				logoUrl
			}
		}
		... on CustomFieldText {
			valueText
		}
		... on CustomFieldNumeric {
			valueNumeric
			unit
		}
		... on CustomFieldTrueFalse {
			valueTrueFalse
		}
		... on CustomFieldDropdown {
			valueDropdown
			dropdownOptions
		}
		... on CustomFieldArea {
			valueArea {
				length
				width
			}
			unit
		}
		... on CustomFieldLink {
			valueLink {
				text
				url
			}
		}
	}
`;

/** A new record's values; where one comes from tells whether it belongs to the client or to the property. */
export const CustomFieldDefaultsFragment = gql`
	fragment CustomFieldObjectDefaults on CustomFieldInterface {
		...CustomField
		customFieldConfiguration {
			id
			transferedFrom {
				id
			}
		}
	}
	${CustomFieldFragment}
`;
