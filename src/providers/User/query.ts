import { gql } from "@apollo/client";
import type { User } from "@/utils/permissions";
import type { UserDocument, UserInfoGqlFragment } from "./query.generated";

export const USER_QUERY_GQL: UserDocument = gql`
	query user {
		user {
			...UserInfoGql
		}
	}
	fragment UserInfoGql on User {
		id
		uuid
		account {
			id
		}
		name {
			first
			full
			last
		}
		email {
			raw
			isValid
			confirmation {
				isConfirmed
				emailConfirmationSentAt
			}
		}
		permissions {
			nodes {
				create
				delete
				full
				limitedRead
				id
				list
				manage
				name
				read
				write
			}
		}
		isAccountOwner
		isAccountAdmin
		createdAt
	}
`;

type RawUser = Partial<UserInfoGqlFragment>;

/** An empty result with the query's structure. */
export const defaultUserGql: RawUser = {
	id: "",
	uuid: "",
	name: { first: "", full: "", last: "" },
	email: {
		raw: "",
		isValid: false,
		confirmation: {
			isConfirmed: true,
			emailConfirmationSentAt: "",
		},
	},
	permissions: { nodes: [] },
	isAccountOwner: false,
	isAccountAdmin: false,
	createdAt: "",
};

const capitalizeWord = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** "time_sheet_entries" and "Time Sheet Entries" both become "timeSheetEntries". */
function lowerCamelCase(text: string): string {
	const [firstWord = "", ...otherWords] = text
		.replace(/([a-z\d])([A-Z])/g, "$1 $2")
		.split(/[\s_-]+/)
		.filter(Boolean);
	return firstWord.toLowerCase() + otherWords.map(capitalizeWord).join("");
}

/** Converts the service's user to the app's `User`. */
export function onUserFetchComplete(user: RawUser | null | undefined): User {
	const confirmation = user?.email?.confirmation;
	return {
		name: user?.name?.full || "",
		firstName: user?.name?.first || "",
		permissions: (user?.permissions?.nodes ?? []).map((entry) => ({
			...entry,
			name: lowerCamelCase(entry.name),
		})),
		admin: user?.isAccountAdmin ?? false,
		accountOwner: user?.isAccountOwner ?? false,
		accountId: user?.account?.id,
		id: user?.id,
		email: user?.email?.raw,
		emailConfirmation: {
			isConfirmed: confirmation?.isConfirmed ?? true,
			emailConfirmationSentAt: confirmation?.emailConfirmationSentAt ?? undefined,
		},
		uuid: user?.uuid,
		createdAt: user?.createdAt,
	};
}
