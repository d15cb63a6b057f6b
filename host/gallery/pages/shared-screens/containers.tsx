/*
 * Renders six shared containers side by side in bordered boxes of equal size, so their backgrounds
 * and growth can be compared. Each one holds its own name as content.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import * as containers from '@vantor/core/screen-kit/containers';

const { BaseContainer, ContainerGrow, ContainerWhiteGrow, ContainerWhite, DashboardContainer, InterstitialContainer } = containers;
/**
 * The shorthand keys supply the labels. Listing the containers by hand keeps other exports of the
 * module from being rendered.
 */
const CONTAINERS = { BaseContainer, ContainerGrow, ContainerWhiteGrow, ContainerWhite, DashboardContainer, InterstitialContainer };

export const Page = () => (
  <Box styles={{ flexWrap: 'wrap', gap: 16 }}>
    {Object.entries(CONTAINERS).map(([name, Container]) => (
      <Box key={name} styles={{ flexDirection: 'column', width: 200, height: 300, border: '1px solid #888' }}>
        <Container>
          <Typography>{name}</Typography>
        </Container>
      </Box>
    ))}
  </Box>
);
