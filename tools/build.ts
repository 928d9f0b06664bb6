import { buildSite } from "./site/build";

const driver = process.argv.includes("--driver");
const folder = driver ? "dist-test" : "dist";
await buildSite(folder, { driver });
console.log(`Built ${folder}/`);
