import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { of } from "rxjs";
import { answeredTimerWrites } from "../offline/persistenceLink";
import { createLatestTimeLink } from "./createLatestTimeLink";

jest.mock("../offline/persistenceLink", () => ({ answeredTimerWrites: jest.fn() }));

test("a day's list that is older than the answer to a clock is asked for again", async () => {
	let writes = 0;
	jest.mocked(answeredTimerWrites).mockImplementation(() => writes);
	const lists = [["in"], ["in", "out"]];
	const service = new ApolloLink(() => {
		const timeSheetEntries = lists.shift();
		// The clock is answered while the first list is on its way.
		if (lists.length === 1) writes++;
		return of({ data: { timeSheetEntries } });
	});
	const client = new ApolloClient({
		cache: new InMemoryCache(),
		link: createLatestTimeLink().concat(service),
	});
	const { data } = await client.query({ query: gql`{ timeSheetEntries }` });
	expect(data).toEqual({ timeSheetEntries: ["in", "out"] });
});
