/*
 * Puts a background behind spacers and around a container so that the room they take up can be
 * seen.
 */
import { View } from "react-native";
import { Container } from "@/ui/components/Container";
import { Spacer } from "@/ui/components/Spacer";
import { Text } from "@/ui/components/Text";
import { Tokens } from "@/ui/design-system/tokens";
import { Specimen } from "../Specimen";

const marked = { backgroundColor: Tokens.background.tertiary };

/**
 * The vertical spacer sits in a row with a fixed height of 24, between two texts that it holds
 * apart. The 8 units of padding leave a rim of the marked colour around the container.
 */
export const Layout = () => (
  <>
    <Specimen state="spacers: gapL, gapXxl, a line of body-medium">
      <Spacer style={marked} />
      <Spacer size="gapXxl" style={marked} />
      <Spacer textSpacing={{ android: "body-medium" }} style={marked} />
    </Specimen>
    <Specimen state="vertical spacer">
      <View style={{ flexDirection: "row", height: 24 }}>
        <Text>Zurich</Text>
        <Spacer vertical size="gapXl" style={marked} />
        <Text>Vienna</Text>
      </View>
    </Specimen>
    <Specimen state="container">
      <View style={[marked, { padding: 8 }]}>
        <Container>
          <Text>Padded on all sides</Text>
        </Container>
      </View>
    </Specimen>
  </>
);
