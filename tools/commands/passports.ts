import "../passports/build";
