import { gql } from "@apollo/client";

/** The fields needed to show and edit a custom field. */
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

/** The custom fields of a new record. `transferedFrom` tells whether a value comes from client or property. */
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
