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
