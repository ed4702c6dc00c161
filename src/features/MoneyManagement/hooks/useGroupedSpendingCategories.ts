import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	MoneyManagementAccountGroupedSpendingCategoriesDocument,
	MoneyManagementAccountGroupedSpendingCategoriesQuery,
} from "./useGroupedSpendingCategories.generated";

type Account = NonNullable<
	MoneyManagementAccountGroupedSpendingCategoriesQuery["moneyManagementAccount"]
>;
export type SpendingCategoryGroups = NonNullable<Account["spendingCategoriesByMostFrequent"]>;
export type SpendingCategory = SpendingCategoryGroups["other"][number];

export const MONEY_MANAGEMENT_ACCOUNT_GROUPED_SPENDING_CATEGORIES: MoneyManagementAccountGroupedSpendingCategoriesDocument = gql`
	query MoneyManagementAccountGroupedSpendingCategories {
		moneyManagementAccount {
			id
			spendingCategoriesByMostFrequent {
				mostFrequent {
					description
					key
					title
					merchantCategories {
						key
						label
					}
				}
				other {
					description
					key
					title
					merchantCategories {
						key
						label
					}
				}
			}
		}
	}
`;

/** The spending categories that the business's cards can block. */
export const useMoneyManagementAccountGroupedSpendingCategories = () =>
	useQuery(MONEY_MANAGEMENT_ACCOUNT_GROUPED_SPENDING_CATEGORIES);

/** The groups in the service's order, by name. */
export const getSpendingCategoryGroups = (
	groups: SpendingCategoryGroups | null | undefined,
): [name: string, categories: SpendingCategory[]][] =>
	Object.entries(groups ?? {}).filter(([name]) => name !== "__typename");

export const getAllSpendingCategoriesFromGroups = (
	groups: SpendingCategoryGroups | null | undefined,
): SpendingCategory[] =>
	getSpendingCategoryGroups(groups).flatMap(([, categories]) => categories ?? []);
