import { gql } from "@apollo/client";

export const ClientActionItemFragment = gql`
	fragment ClientActionItem on Client {
		id
		name
		secondaryName
		isCompany
	}
`;

export const SalespersonFragment = gql`
	fragment Salesperson on User {
		id
		name {
			first
			full
			last
		}
		avatar {
			image {
				photoUrl
			}
			initials
		}
	}
`;

export const AssignedUsersFragment = gql`
	fragment AssignedUsers on UserConnection {
		nodes {
			id
			name {
				full
			}
		}
	}
`;
