import { gql } from "@apollo/client";
import { print } from "graphql";

test("a document holds each fragment that it takes once, however it came there", () => {
	const name = gql`fragment Name on User { name }`;
	const person = gql`
		fragment Person on User { id ...Name }
		${name}
	`;
	const field = "users";
	const team = gql`query Team { ${field} { ...Person ...Name } } ${person} ${name}`;
	expect(print(team)).toBe(
		print(
			gql(`
			query Team { users { ...Person ...Name } }
			fragment Person on User { id ...Name }
			fragment Name on User { name }
		`),
		),
	);
	expect(print(gql`${name}`)).toBe(print(name));
});
