/** For screens that load later: the app reads `index.ts` when it starts. */
export { Greeting } from "./components/Greeting";
export { prepareFirstHome } from "./prepareFirstHome";
