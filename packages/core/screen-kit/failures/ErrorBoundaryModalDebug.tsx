import { Box, useScreenDimensions } from '@component-factory/base';
import { BaseCard, Button, ComposedElement, Overlay, Typography } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { ErrorTopic } from '#errors/ErrorTopic.ts';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { SharedConstants } from '#screen-kit/modal/index.ts';
import type { FailureProps } from './ErrorBoundaryModal.tsx';

/** For developers: shows the whole message. */
export const ErrorBoundaryModalDebug = ({ error, modalInfo, onClose }: FailureProps) => {
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const color = useDesignSystemTheme().colorPalette.color_02[100];
  return (
    <Modal visible transparent={error.type === ErrorTopic.ERROR}>
      <View style={styles.window}>
        <Overlay blur zIndex={0} />
        <BaseCard width={width - SharedConstants.modalMargin}>
          <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%', paddingVertical: 32, paddingHorizontal: 24 }}>
            <ComposedElement
              size="huge"
              icon={{ source: Exclamation.Outline }}
              fill={color}
              container={{ styles: { border: `3px solid ${color}` } }}
            />
            <Box styles={{ flexDirection: 'column' }} sx={{ mt: 's7' }}>
              <Typography appearance="subtitle-100-04" textAlign="center">
                {modalInfo.title}
              </Typography>
            </Box>
            <ScrollView style={styles.message}>
              <Typography appearance="body-75-02" textAlign="center">
                {error.errorMessage}
              </Typography>
            </ScrollView>
            <Box styles={{ width: '100%', justifyContent: 'center' }} sx={{ mt: 's7' }}>
              <Button fixedWidth size="large" onPress={() => onClose()}>
                {t('shared.genericError.button')}
              </Button>
            </Box>
          </Box>
        </BaseCard>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { height: 300, flexGrow: 0, marginTop: 12 },
});
