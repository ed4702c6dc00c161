import type { ApolloClient } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import type { PropsWithChildren } from "react";
import { IntlProvider } from "react-intl";
import { createGraphQLClient } from "@/graphql/clients/createGraphQLClient";
import { AuthorizationContext } from "@/providers/Authorization";

/** The wrapper for a hook's test: a client of the stand-in service, English texts, and a user with all rights. */
export function createHookWrapper(client: ApolloClient = createGraphQLClient()) {
	return ({ children }: PropsWithChildren) => (
		<IntlProvider locale="en">
			<ApolloProvider client={client}>
				<AuthorizationContext value={{ can: () => true }}>{children}</AuthorizationContext>
			</ApolloProvider>
		</IntlProvider>
	);
}
